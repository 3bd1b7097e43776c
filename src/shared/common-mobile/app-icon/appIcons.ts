/** Every icon that comes with the app. Those that programmes give are called as in their `iconCode`. */
export const appIcons = {
  default: require('../../../../assets/icon.png') as number,
  BackPain: require('../../../../assets/app-icons/BackPain.png') as number,
  MoveBetter: require('../../../../assets/app-icons/MoveBetter.png') as number,
}
export type AppIconName = keyof typeof appIcons

/** Those that everybody may choose. */
export const DEFAULT_APP_ICONS: readonly AppIconName[] = ['default']

/** A programme may give an icon that only a later version of the app has. */
export const isAppIcon = (name: string | null): name is AppIconName =>
  name !== null && Object.hasOwn(appIcons, name)
