import type { ComponentType } from 'react'

/** One line for each folder's showcase.tsx. The key is the section's name in the address. */
export const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  tokens: () => import('../tokens/showcase'),
  typography: () => import('../typography/showcase'),
  box: () => import('../box/showcase'),
  frame: () => import('../frame/showcase'),
  icon: () => import('../icon/showcase'),
  pictures: () => import('../pictures/showcase'),
  loader: () => import('../loader/showcase'),
  motion: () => import('../motion/showcase'),
  links: () => import('../typography/linksShowcase'),
  buttons: () => import('../buttons/showcase'),
  card: () => import('../card/showcase'),
  feedback: () => import('../feedback/showcase'),
  headers: () => import('../navigation/headersShowcase'),
  fields: () => import('../fields/showcase'),
  selection: () => import('../selection/showcase'),
  list: () => import('../list/showcase'),
  tabs: () => import('../tabs/showcase'),
  toast: () => import('../toast/showcase'),
  screen: () => import('../screen/showcase'),
  longList: () => import('../screen/longListShowcase'),
  overlay: () => import('../overlay/showcase'),
}
