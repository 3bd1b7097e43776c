import { createContext, use } from 'react'
import { buttonTheme, type ButtonTheme } from './buttonTheme'
import { merge, type DeepPartial } from './merge'

/** The themes of the older generation of components. */
export interface ComponentThemes {
  Button: ButtonTheme
}

export const defaultTheme: ComponentThemes = { Button: buttonTheme }
export const createTheme = (overrides: DeepPartial<ComponentThemes>) => merge(defaultTheme, overrides)

export const ComponentThemeContext = createContext(defaultTheme)
export const useComponentTheme = <Name extends keyof ComponentThemes>(name: Name) =>
  use(ComponentThemeContext)[name]
