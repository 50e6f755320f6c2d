import { mkdirSync, readdirSync, writeFileSync } from 'node:fs'
import { basename, join, relative, resolve } from 'node:path'
import { buildOnce, root } from './build'
import { expo } from './command'

const folder = join(root, 'sketches')
/** Apart from the app, so that nothing of them gets into its bundles. */
export const sketchRoot = join(root, 'build/sketches')

export const sketches = () => readdirSync(folder).filter((name) => /^\w+\.tsx$/.test(name))
export const nameOf = (sketch: string) => basename(sketch).replace(/\.tsx$/, '')

/** All committed sketches in one bundle, built again only when something that goes into it has changed. */
export const buildSketches = () =>
  buildOnce(sketchRoot, ['sketches', 'scripts/sketches.ts', 'scripts/look.frame.tsx'], () =>
    bundle(
      sketches().map((name) => join(folder, name)),
      sketchRoot,
    ),
  )

/** A page for each of these files, at the address `/name`. */
export async function bundle(files: string[], target: string) {
  mkdirSync(target, { recursive: true })
  const entry = join(target, 'entry.tsx')
  const path = (to: string) => relative(target, resolve(to)).replace(/\.tsx$/, '')
  // Imports run at their first use: a page runs its own sketch only.
  writeFileSync(
    entry,
    `import { registerRootComponent } from 'expo'
import { Frame } from '${path(join(root, 'scripts/look.frame.tsx'))}'
${files.map((file, index) => `import Sketch${index} from '${path(file)}'`).join('\n')}
const sketches = { ${files.map((file, index) => `'/${nameOf(file)}': () => Sketch${index}`).join(', ')} }
const Sketch = sketches[location.pathname]?.()
if (Sketch) registerRootComponent(() => <Frame Sketch={Sketch} />)
`,
  )
  writeFileSync(join(target, 'index.html'), page(files.map(nameOf)))
  const output = ['--bundle-output', join(target, 'bundle.js'), '--assets-dest', target]
  const input = ['--platform', 'web', '--dev', 'false', '--entry-file', relative(root, entry)]
  await expo(['export:embed', ...input, ...output], root)
}

/** In a wide window a sketch takes its whole width; without a name the page lists all. */
const page = (names: string[]) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <meta name="color-scheme" content="light dark" />
    <title>Sketches</title>
    <link rel="icon" href="data:," />
    <style>
      body { margin: 0 }
      main > h1, main > h2 { position: absolute; clip-path: inset(50%) }
      #root { display: flex; min-height: 100vh }
    </style>
  </head>
  <body>
    <main>
      <h1>Sketches</h1>
      <h2></h2>
      <div id="root">
        <ul>${names.map((name) => `<li><a href="/${name}">${name}</a></li>`).join('')}</ul>
      </div>
    </main>
    <script>document.querySelector('h2').textContent = location.pathname.slice(1) || 'All'</script>
    <script src="/bundle.js"></script>
  </body>
</html>
`
