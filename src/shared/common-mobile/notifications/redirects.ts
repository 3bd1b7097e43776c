import { Logger } from '@/foundation/logger'
import type { AnyFeature, Target } from '../app/feature'
import { collectRoutes } from '../navigation/routes'
import type { NotificationData } from './types'
import { asFields, asText, type Fields } from './values'

/** The screens that a notification may name, each with the parameters that it takes from there, or null for no. */
export type Redirects<Routes> = { [Name in keyof Routes]?: (fields: Fields) => Routes[Name] | null }

export const none = () => undefined

/** For a screen that is nothing without this one value. */
export const needs =
  <Key extends string, Value>(key: Key, read: (value: unknown) => Value | undefined) =>
  (fields: Fields) => {
    const value = read(fields[key])
    return value === undefined ? null : ({ [key]: value } as Record<Key, Value>)
  }

/** A notification names these together with a screen in them. */
const OUTER: unknown[] = ['Dashboard', 'ClinicBooking']

/** Gives the function that reads `redirect_screen` and `redirect_params`. What it refuses, it logs. */
export function redirectReader<Routes>(features: readonly AnyFeature[], redirects: Redirects<Routes>) {
  const routes = [...collectRoutes({ features }).values()]

  function targetOf(screen: string, fields: Fields): Target<Routes> | undefined {
    const name = routes.find((route) => route.name === screen || route.aliases?.includes(screen))?.name
    const inner = OUTER.includes(name) && asText(fields.screen)
    if (inner) return targetOf(inner, asFields(fields.params) ?? {})

    const read = redirects[name as keyof Routes]
    const params = read ? read(fields) : null
    return params === null ? undefined : ({ name, params } as Target<Routes>)
  }

  return (data: NotificationData) => {
    const screen = asText(data.redirect_screen)
    if (!screen) return undefined
    const fields = asFields(data.redirect_params || {})
    // Without the parser's own error, which quotes the text.
    if (!fields) return void Logger.info("Couldn't parse notification redirect_params", { screen })
    return targetOf(screen, fields) ?? void Logger.info("A notification can't open this screen", { screen })
  }
}
