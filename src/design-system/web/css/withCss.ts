import { css } from '@emotion/css'
import type { CSSObject } from '@emotion/css/create-instance'
import type { ViewStyle } from 'react-native'

/** Plain style rules for what a style record can't say, such as the blocks of `cssUtils`. */
export type Css = CSSObject

/** The classes as an entry of `style`, which takes them by this mark. They win over the component's own style. */
export const withClasses = (...names: (string | false | null | undefined)[]): ViewStyle | undefined => {
  const given = names.filter(Boolean).join(' ')
  return given ? ({ $$css: true, [given]: given } as ViewStyle) : undefined
}

export const withCss = (rules: Css | false | null | undefined, className?: string) =>
  withClasses(rules && css(rules), className)
