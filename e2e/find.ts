import type { Locator, Page } from '@playwright/test'

type Place = Page | Locator

/** By their whole names, or by what an expression says of them. */
export const button = (place: Place, name: string | RegExp) => place.getByRole('button', { name, exact: true })
export const link = (place: Place, name: string | RegExp) => place.getByRole('link', { name, exact: true })
export const heading = (place: Place, name: string | RegExp) => place.getByRole('heading', { name, exact: true })
export const field = (place: Place, name: string | RegExp) => place.getByRole('textbox', { name, exact: true })
/** Of a device, with its controls in it. */
export const card = (place: Place, name: string | RegExp) => place.getByRole('group', { name, exact: true })

export const press = (place: Place, name: string | RegExp) => button(place, name).tap()

/** By a part of its name. */
export const buttonWith = (place: Place, part: string | RegExp) => place.getByRole('button', { name: part })

/** Tabs that aren't open are drawn, too, and may hold the same words. */
export const shownText = (place: Place, text: string | RegExp) => place.getByText(text).filter({ visible: true })
