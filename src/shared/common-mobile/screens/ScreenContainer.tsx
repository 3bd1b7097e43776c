import type { ComponentProps, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Box, Screen } from '@/design-system'

interface Props {
  /** Heads the content, and shows in the bar once it has scrolled away. */
  title?: string
  subtitle?: string
  titleEmoji?: string
  /** `leftItem` is the back button, unless given: `null` for a tab. */
  navProps?: ComponentProps<typeof Screen.Nav>
  scrollViewProps?: ComponentProps<typeof Screen.KeyboardAwareScrollView>
  /** Above the title, from edge to edge. */
  topElement?: ReactNode
  /** For the view around the children, which has the screen's side margins. */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Stays at the foot while the content scrolls. */
  footerElement?: ReactNode
  children?: ReactNode
}

export function ScreenContainer(props: Props) {
  const { title, subtitle, titleEmoji, navProps, scrollViewProps, topElement, footerElement, children } =
    props
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle={!title} leftItem={<Screen.BackButton />} {...navProps} />
      <Screen.KeyboardAwareScrollView contentContainerStyle={{ flexGrow: 1 }} {...scrollViewProps}>
        {topElement}
        {title ? (
          <Screen.Title title={title} subtitle={subtitle} emojis={titleEmoji ? [titleEmoji] : undefined} />
        ) : null}
        <Box
          sx={{ flexGrow: 1, paddingHorizontal: '$px16', paddingBottom: '$px24' }}
          style={props.contentContainerStyle}
        >
          {children}
        </Box>
      </Screen.KeyboardAwareScrollView>
      {footerElement ? <Screen.FixedActionArea>{footerElement}</Screen.FixedActionArea> : null}
    </Screen.Container>
  )
}
