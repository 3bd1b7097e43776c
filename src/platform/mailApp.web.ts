import type { OpenMailApp } from './mailApp'

export const openMailApp: OpenMailApp | undefined = undefined
