import { Dimensions, Platform, StatusBar, StyleSheet } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { colors } from './colors'

// All of these are read once: turning the device or resizing the window doesn't change them.
const isIos = Platform.OS === 'ios'
const hasNotch = isIos && (initialWindowMetrics?.insets.top ?? 0) > 20

export const mediumScreen = 375
export const isSmallScreen = Dimensions.get('window').width <= mediumScreen

export const navBarHeight = isIos ? 68 : 84
export const navBarIconButtonHeight = 40
export const statusBarHeight = hasNotch ? 48 : isIos ? 20 : (StatusBar.currentHeight ?? 0)
export const iPhoneXBottomOffset = hasNotch ? 32 : 0

export const listSeparatorWidth = StyleSheet.hairlineWidth
export const listSeparatorBottomStyle = {
  borderBottomColor: colors.grey300,
  borderBottomWidth: listSeparatorWidth,
}
