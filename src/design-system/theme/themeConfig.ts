import type { FontToken } from '../tokens/fonts'
import type { Color } from '../tokens/resolveColor'
import type { HeadingSize } from '../tokens/sizes'
import type { ButtonNextVariant } from './buttonNextVariants'
import type { ButtonLook, LoaderColor } from './buttonTheme'
import type { DeepPartial } from './merge'

type Decoration = 'none' | 'underline'
export type LinkVariant = 'primary' | 'secondary' | 'white' | 'black' | 'lightgrey'

export interface TabListColors {
  bottomLineColor?: Color
  selectedTextColor: Color
  unselectedTextColor: Color
  selectorColor: Color
}

export interface ThemeConfig {
  density: 'standard' | 'condensed'
  /** The ring round the control that the keyboard is on. */
  focusRingColor: Color
  components: {
    A: { variants: Record<LinkVariant, { color: Color; textDecoration: Decoration }> }
    ANext: { color: Color; pressedColor: Color; focusedColor: Color; textDecoration: Decoration }
    ButtonNext: { overridenVariants: Partial<Record<ButtonNextVariant, ButtonLook>> }
    Card: { selectedColor: Color }
    HeadingNext: { sizeToFont: Record<HeadingSize, FontToken> }
    Input: { focusedOutlineColor: Color; focusedHaloColor: Color; focusedHaloWidth: number }
    Loader: { colors: Record<LoaderColor, Color> }
    Nav: Record<
      'rootTitleColor' | 'titleColor' | 'progressColor' | 'actionColor' | 'pressedActionColor',
      Color
    >
    ScrollView: { lightScrollIndicators: boolean }
    TabList: Record<'primary' | 'secondary', TabListColors>
    TextNext: { defaultFontFamily: FontToken; overriddenColors: Partial<Record<string, Color>> }
  }
}

export type ThemeOverride = DeepPartial<ThemeConfig>
