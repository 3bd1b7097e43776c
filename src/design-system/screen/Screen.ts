import { FixedActionArea, FixedContent, ScreenWrapper, Sticky } from './areas'
import { BackButton } from './BackButton'
import { Banner } from './Banner'
import { Container } from './Container'
import { Gradient } from './Gradient'
import { MultiGradient } from './MultiGradient'
import { Nav } from './Nav'
import { NavButton } from './NavButton'
import { ScreenFlashList, ScreenKeyboardAwareScrollView, ScreenScrollView } from './scrollViews'
import { Title } from './Title'

/** A `Container` holds, in this order: a gradient, the bar, one scroll view, the action area. */
export const Screen = {
  Container,
  Gradient,
  MultiGradient,
  Nav,
  NavButton,
  BackButton,
  Banner,
  ScrollView: ScreenScrollView,
  KeyboardAwareScrollView: ScreenKeyboardAwareScrollView,
  FlashList: ScreenFlashList,
  Title,
  Wrapper: ScreenWrapper,
  Sticky,
  FixedContent,
  FixedActionArea,
}
