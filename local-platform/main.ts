/*
 * Starts the platform with the built web app on PORT, else 4300, and prints a login.
 */
import { webRoot } from '../scripts/build'
import { residents, startPlatform } from './index'

async function main() {
  const { url } = await startPlatform({ port: Number(process.env.PORT ?? 4300), webRoot })
  console.log(`Local platform: ${url}\nSign in as ${residents.ana.email}, password ${residents.ana.password}`)
}

void main()
