import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

// Screens draw their own bar, and sheets their own backdrop and motion.
export const defaultStackScreenOptions: NativeStackNavigationOptions = { headerShown: false }

// A "modal" would be a card on iPhones, which starts below the clock, and so would each page that opens above one.
export const modalStackScreenOptions: NativeStackNavigationOptions = { animation: 'slide_from_bottom' }

/** Above a sheet nothing but a modal can open, so there a page is one that fills the screen. */
const pageAboveSheet: NativeStackNavigationOptions = { presentation: 'fullScreenModal' }

/** The keys of these pages. They stay what they are when the sheet below them closes first. */
const aboveSheets = new Set<string>()

/** What a page needs where it has opened. */
export function optionsAt(
  { key }: { key: string },
  routes: readonly { key: string; name: string }[],
  isSheet: (name: string) => boolean,
) {
  const place = routes.findIndex((route) => route.key === key)
  const below = routes.slice(0, Math.max(place, 0))
  if (below.some((route) => aboveSheets.has(route.key) || isSheet(route.name))) aboveSheets.add(key)
  return aboveSheets.has(key) ? pageAboveSheet : undefined
}

export const sheetStackScreenOptions: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
}
