import { registerRootComponent } from 'expo'
import { App } from './src/app/App'
import { addConsoleDump } from './src/app/consoleDump'
import { ignoreHoverWithoutMouse } from './src/app/touchHover'

addConsoleDump()
ignoreHoverWithoutMouse()
registerRootComponent(App)
