import { isIconNameValid } from '@/design-system/icon/iconNames'

/** The storefront's editors also name icons that the app doesn't have. */
export const shopIconOf = (name: string) => (isIconNameValid(name) ? name : 'RoundedHelp')
