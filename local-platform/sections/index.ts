import type { Route } from '../router'
import { sessionRoutes } from './sessions'
import { unitRoutes } from './units'
import { userRoutes } from './users'

export const routes: Route[] = [...sessionRoutes, ...userRoutes, ...unitRoutes]
