import { registerRootComponent } from 'expo'
import { App } from './src/app/App'
import { addConsoleDump } from './src/app/consoleDump'

addConsoleDump()
registerRootComponent(App)
