import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import type { ReactNode } from 'react'
import { darkThemeConfig, OndrelProvider, Screen } from '@/design-system'
import type { HealthProgram } from '../program/HealthProgram'
import { useThemeState, type ThemeStateProps } from './useThemeState'

interface Props extends ThemeStateProps {
  program: Pick<HealthProgram, 'theme'>
  children?: ReactNode
}

/** A page of a programme. With a `themeState`, the programme's picture and animations show through it. */
export function HealthProgramScreenContainer({ program, children, ...state }: Props) {
  const isFocused = useIsFocused()
  useThemeState(isFocused, state)
  const theme = state.themeState ? program.theme : null
  const isDark = theme?.isDarkTheme
  return (
    <OndrelProvider themeOverride={isDark ? darkThemeConfig : undefined}>
      {isDark && isFocused && <StatusBar style="light" />}
      <Screen.Container backgroundColor={theme ? 'transparent' : 'white'}>{children}</Screen.Container>
    </OndrelProvider>
  )
}
