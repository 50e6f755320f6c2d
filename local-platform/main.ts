import { join } from 'node:path'
import { residents, startPlatform } from './index'

async function main() {
  const webRoot = process.env.WEB_ROOT ?? join(__dirname, '..', 'dist')
  const { url } = await startPlatform({ port: Number(process.env.PORT ?? 4300), webRoot })
  console.log(`Local platform: ${url}\nSign in as ${residents.ana.email}, password ${residents.ana.password}`)
}

void main()
