import type * as Phone from './webSections'

/** One line for each showcase of what web pages draw. A name that `sections` has too shows beside it. */
export const webSections: typeof Phone.webSections = {
  frame: () => import('../web/layout/showcase'),
  pictures: () => import('../web/pictures/showcase'),
  logos: () => import('../web/logos/showcase'),
  buttons: () => import('../web/buttons/showcase'),
  card: () => import('../web/card/showcase'),
  feedback: () => import('../web/labels/showcase'),
  selection: () => import('../web/selection/showcase'),
  list: () => import('../web/list/showcase'),
  fields: () => import('../web/fields/showcase'),
  charts: () => import('../web/charts/showcase'),
  toast: () => import('../web/toast/showcase'),
  overlay: () => import('../web/overlay/showcase'),
  menus: () => import('../web/menus/showcase'),
}
