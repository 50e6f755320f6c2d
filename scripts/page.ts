/**
 * In a wide window the page shows itself in a frame the size of a phone, so that sizes and overlays inside are a
 * phone's. A phone on its side is wide, too, but low. Only the inner page loads the app. And what several later screens
 * share is loaded with the first of them, where the toolkit would load it ahead of the app.
 */
export function finishPage(html: string, build: string) {
  const scripts: string[] = []
  let shared: string | undefined
  const rest = html.replace(/<script src="([^"]+)" defer><\/script>\s*/g, (_tag, source: string) => {
    if (source.includes('/__common-')) shared = source
    else scripts.push(source)
    return ''
  })
  const preloads = scripts.map(
    (source) => `<link rel="preload" as="script" href="${source}" media="(width < 600px), (height < 480px)" />`,
  )
  const choice = `<script>
      if (top === self && innerWidth >= 600 && innerHeight >= 480) {
        document.body.className = 'desk'
        document.body.innerHTML = '<iframe title="Habitra"></iframe>'
        document.body.firstChild.src = location.href
      } else {${loadApp(scripts, shared)}
      }
    </script>`
  const head = [`<meta name="build" content="${build}" />`, ...preloads]
  return rest.replace('</head>', `  ${head.join('\n    ')}\n  </head>`).replace('</body>', `  ${choice}\n  </body>`)
}

/**
 * The page loads the scripts itself, also those of later screens, which the app asks of `__loadBundleAsync`. The
 * toolkit's own function takes any reply for the script, and never asks for it again.
 */
const loadApp = (scripts: string[], shared?: string) => `
        const run = (src, async) => new Promise((resolve, reject) => {
          const fail = () => reject(new Error(src + ' did not load'))
          const script = Object.assign(document.createElement('script'), { src, async, onload: resolve, onerror: fail })
          // A network that wants a log-in first sends its page in place of the script.
          addEventListener('error', ({ filename }) => filename === script.src && fail())
          document.body.append(script)
        })

        const preload = (href) =>
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))
${
  shared
    ? `
        // Whoever is signed in needs it right after the start.
        try {
          if (localStorage.staySignedIn === 'true') preload('${shared}')
        } catch {} // This browser keeps nothing.
`
    : ''
}
        const scripts = ${JSON.stringify(scripts)}
        Promise.all(scripts.map((src) => run(src, false))).catch(() => {
          const [text, button] = navigator.language.startsWith('es')
            ? ['Ocurrió un error', 'Intentar otra vez']
            : ['An error occurred', 'Try again']
          const splash = document.getElementById('splash')
          splash.removeAttribute('role')
          splash.innerHTML = '<p role="alert">' + text + '</p><button onclick="location.reload()">' + button + '</button>'
        })

        // A new version takes the scripts of the old one away: then only the new page can go on. The page of a network
        // that wants a log-in is none.
        const leaveOldVersion = async () => {
          const page = await (await fetch('/', { cache: 'no-cache' })).text()
          if (page.includes('__loadBundleAsync') && !page.includes(JSON.stringify(scripts))) location.reload()
        }
        const late = {}
        const runOnce = (src) => (late[src] ??= run(src, true).catch((error) => {
          delete late[src]
          throw error
        }))
        // Fetched at once but run in order: a screen that has run counts as there, whether or not what it needs is.
        const load = async (src) => {
          const isAwaited = !self.isLoadingAhead
          preload(src)
          try {${
            shared
              ? `
            await runOnce('${shared}')`
              : ''
          }
            await runOnce(src)
          } catch (error) {
            // Nobody is torn out of what they do for a screen that they haven't asked for.
            if (isAwaited) leaveOldVersion().catch(() => undefined)
            throw error
          }
        }
        Object.defineProperty(self, '__loadBundleAsync', { get: () => load, set: () => undefined })`
