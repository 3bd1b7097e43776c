import type { ReactNode } from 'react'
import { View, type DimensionValue } from 'react-native'
import { Spacer } from '../box/Spacer'
import { FixedActionArea, FixedContent, ScreenWrapper } from '../screen/areas'
import { BackButton } from '../screen/BackButton'
import { Nav } from '../screen/Nav'
import { ScreenScrollView } from '../screen/scrollViews'
import { useEdgePadding } from '../screen/surroundings'
import { Title, type TitleProps } from '../screen/Title'
import { baseNumber } from '../tokens/sizes'
import { Text } from '../typography/Text'

export interface BottomSheetViewProps extends Pick<TitleProps, 'emojis' | 'subtitle'> {
  title?: string
  /** A title in a bar, always shown. */
  navTitle?: string
  closeButton?: 'close' | 'back'
  onClose?: () => void
  message?: ReactNode
  children?: ReactNode
  /** Stays at the foot while the body scrolls. */
  footer?: ReactNode
  minHeight?: DimensionValue
  /** The children reach all edges of the panel. */
  edgeToEdge?: boolean
  noScroll?: boolean
}

function Header({ title, navTitle, closeButton, onClose, emojis, edgeToEdge }: BottomSheetViewProps) {
  if (!navTitle && !closeButton) return !edgeToEdge && <Spacer size={emojis?.length ? '$px48' : '$px56'} />
  return (
    <>
      <Spacer size="$px8" />
      <Nav
        title={navTitle ?? title}
        alwaysShowTitle={Boolean(navTitle)}
        leftItem={closeButton === 'back' && <BackButton onPress={onClose} />}
        rightItem={closeButton === 'close' && <BackButton visual="Close" onPress={onClose} />}
      />
    </>
  )
}

function Body({ minHeight, noScroll, edgeToEdge, footer, children }: BottomSheetViewProps) {
  const style = { flexGrow: minHeight ? 1 : 0, flexShrink: 1 }
  const padding = useEdgePadding(edgeToEdge || footer ? [] : ['bottom'], 4 * baseNumber)
  if (noScroll && footer) return <View style={style}>{children}</View>
  const body = { edges: edgeToEdge ? [] : undefined, style, children }
  return noScroll ? (
    <FixedContent {...body} />
  ) : (
    <ScreenScrollView {...body} contentContainerStyle={padding} />
  )
}

export function SheetContent(props: BottomSheetViewProps) {
  const { title, subtitle, emojis, message, children, footer, edgeToEdge, noScroll, minHeight } = props
  return (
    <>
      <Header {...props} />
      <Body {...props}>
        {title || subtitle || emojis?.length ? (
          <Title title={title} subtitle={subtitle} emojis={emojis} noMarginBottom={Boolean(message)} />
        ) : null}
        {message ? (
          <ScreenWrapper padding={{ top: 2, bottom: 1 }}>
            <Text size="size16" color="grey800">
              {message}
            </Text>
          </ScreenWrapper>
        ) : null}
        {edgeToEdge ? (
          children
        ) : (
          <ScreenWrapper style={noScroll && { flexGrow: minHeight ? 1 : 0, flexShrink: 1 }}>
            {children}
          </ScreenWrapper>
        )}
      </Body>
      {footer ? <FixedActionArea>{footer}</FixedActionArea> : null}
    </>
  )
}
