import type { ComponentType } from 'react'
import { authHelpers } from '@/api-sdk/core'
import { hasTexts, loadTexts, startTexts } from '@/foundation/texts'
import type { CountryApp } from '../app/CountryApp'
import type { LoadScreen } from '../app/feature'
import { collectRoutes, firstRoute, textsFor, type Route } from './routes'

const loadedScreens = new WeakMap<LoadScreen, ComponentType>()

/** What a screen waits for beyond the texts of the signed-out features, which are always there. */
function textsOf(app: CountryApp, { name, when, textsOf: others = [] }: Route) {
  if (app.memberStart?.routes.includes(name))
    return app.memberStart.textsOf.flatMap(({ texts }) => texts ?? [])
  const isForMember = when === 'signedIn' || (when === 'always' && authHelpers.loggedIn())
  const own = others.flatMap(({ texts }) => texts ?? [])
  return isForMember ? [...own, ...textsFor(app, { signedIn: true })] : own
}

async function loadCode({ load }: Route) {
  const screen = (await load()).default as ComponentType
  loadedScreens.set(load, screen)
  return screen
}

export async function loadScreen(app: CountryApp, route: Route) {
  const [screen] = await Promise.all([loadCode(route), loadTexts(textsOf(app, route))])
  return screen
}

/** The screen, when both its code and its texts are there already. */
export const readyScreen = (app: CountryApp, route: Route) =>
  hasTexts(textsOf(app, route)) ? loadedScreens.get(route.load) : undefined

/**
 * Asks for the first screens and their texts all at once: left alone, each would ask for the next only once it
 * is drawn. Code that fails to come is tried again by its screen, which reports its own failure.
 */
export async function loadFirstScreens(app: CountryApp, locale: string) {
  const signedIn = authHelpers.loggedIn()
  const start = signedIn ? app.memberStart : undefined
  const names = start?.routes ?? [firstRoute(signedIn)]
  const routes = [...collectRoutes(app).values()].filter(({ name }) => names.includes(name))
  const texts = [...textsFor(app, { signedIn: false }), ...routes.flatMap((route) => textsOf(app, route))]
  await Promise.all([
    Promise.allSettled([...routes.map(loadCode), start?.preload?.()]),
    startTexts(locale, [...new Set(texts)]),
  ])
}
