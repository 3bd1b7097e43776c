import { ScrollView, useWindowDimensions, View, type ViewProps } from 'react-native'
import { Spacer } from '../box/Spacer'
import { Frame, type FrameProps } from '../frame/Frame'
import { useKeepToastsAbove } from '../toast/floor'
import { baseNumber, screenHorizontalPadding } from '../tokens/sizes'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'
import { useEdgePadding, type Edges } from './surroundings'

/** The screen's side margins. Inside another wrapper, `unwrap` reaches out to the edges again. */
export function ScreenWrapper({ unwrap, style, ...rest }: FrameProps & { unwrap?: boolean }) {
  const sides = unwrap
    ? { marginHorizontal: -screenHorizontalPadding }
    : { paddingHorizontal: screenHorizontalPadding }
  return <Frame width="fill" {...rest} style={[sides, style]} />
}

export interface FixedContentProps extends FrameProps {
  edges?: Edges
}

/** Doesn't scroll, and keeps clear of the safe area. */
export function FixedContent({ edges = ['bottom'], style, ...rest }: FixedContentProps) {
  return <Frame {...rest} style={[useEdgePadding(edges, 3 * baseNumber), style]} />
}

/** The band at the foot of a screen that holds its main buttons. Large letters scroll in it, and leave the page its half. */
export function FixedActionArea({ noShadow, children, ...rest }: FixedContentProps & { noShadow?: boolean }) {
  const keepToastsAbove = useKeepToastsAbove()
  const { height } = useWindowDimensions()
  const content = <ScreenWrapper>{children}</ScreenWrapper>
  return (
    <FixedContent
      backgroundColor="white"
      shadow={noShadow ? 'none' : 'md'}
      shadowInverted
      {...rest}
      onLayout={(event) => {
        keepToastsAbove(event)
        rest.onLayout?.(event)
      }}
    >
      <Spacer size="$px16" />
      {useHasLargeLetters() ? (
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          style={{ flexGrow: 0, maxHeight: height / 2 }}
        >
          {content}
        </ScrollView>
      ) : (
        content
      )}
    </FixedContent>
  )
}

/** Stays at the top while what follows it scrolls. It must be a direct child of `Screen.ScrollView`. */
export function Sticky(props: ViewProps) {
  return <View {...props} />
}
