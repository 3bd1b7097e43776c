import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

// Screens draw their own bar, and sheets their own backdrop and motion.
export const defaultStackScreenOptions: NativeStackNavigationOptions = { headerShown: false }

export const modalStackScreenOptions: NativeStackNavigationOptions = { presentation: 'modal' }

export const sheetStackScreenOptions: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
}
