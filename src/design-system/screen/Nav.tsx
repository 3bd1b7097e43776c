import { use, useState, type ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Box } from '../box/Box'
import { MotionView } from '../motion/MotionView'
import { animations } from '../tokens/animations'
import type { Color } from '../tokens/resolveColor'
import { baseNumber, screenHorizontalPadding } from '../tokens/sizes'
import { NavProgressBar } from './NavProgressBar'
import { NavTitle, type NavTitleProps } from './NavTitle'
import { isPastTitle, useScreenContext, useScreenMeasure } from './ScreenContext'
import { PageNoticeContext, useInsets } from './surroundings'

export const NAV_BAR_CONTENT_HEIGHT = 10 * baseNumber
const GAP = 3 * baseNumber

export interface NavProps extends NavTitleProps, Pick<ViewProps, 'style'> {
  leftItem?: ReactNode
  rightItem?: ReactNode
  /** Otherwise the title fades in once the content's own has scrolled away. */
  alwaysShowTitle?: boolean
  hideItemsWhenScrolled?: boolean
  /** From 0 to 1. */
  progress?: number
  banner?: ReactNode
  backgroundColor?: Color
}

export function Nav({
  leftItem,
  rightItem,
  alwaysShowTitle,
  hideItemsWhenScrolled,
  progress,
  banner,
  backgroundColor,
  style,
  ...titleProps
}: NavProps) {
  const { fullscreen, inverted } = useScreenContext()
  const isScrolled = useScreenMeasure((measures) => isPastTitle(measures, inverted))
  const { top } = useInsets()
  const [leftWidth, setLeftWidth] = useState(NAV_BAR_CONTENT_HEIGHT + GAP)
  const [rightWidth, setRightWidth] = useState(NAV_BAR_CONTENT_HEIGHT + GAP)

  const { isRoot } = titleProps
  const areItemsHidden = Boolean(hideItemsWhenScrolled) && isScrolled
  const imbalance = isRoot ? 0 : (leftItem ? leftWidth : 0) - (rightItem ? rightWidth : 0)

  return (
    <Box sx={{ backgroundColor }} style={style}>
      {/* A banner covers the inset. As a least height, it is kept when the banner draws nothing. */}
      <View style={{ minHeight: fullscreen ? top : 0 }}>{banner}</View>
      <View style={styles.row}>
        <Item side="left" isHidden={areItemsHidden} onWidth={setLeftWidth}>
          {leftItem}
        </Item>
        {imbalance < 0 && <View style={[styles.counterweight, { width: -imbalance }]} />}
        <NavTitle {...titleProps} isShown={Boolean(isRoot || alwaysShowTitle) || isScrolled} />
        {imbalance > 0 && <View style={[styles.counterweight, { width: imbalance }]} />}
        <Item side="right" isHidden={areItemsHidden} onWidth={setRightWidth}>
          {rightItem}
        </Item>
      </View>
      {progress !== undefined && <NavProgressBar progress={progress} />}
      {use(PageNoticeContext)}
    </Box>
  )
}

interface ItemProps {
  side: 'left' | 'right'
  isHidden: boolean
  onWidth: (width: number) => void
  children: ReactNode
}

function Item({ side, isHidden, onWidth, children }: ItemProps) {
  // What the keyboard reaches must be seen.
  const [hasFocus, setHasFocus] = useState(false)
  if (!children) return null
  const isAway = isHidden && !hasFocus
  return (
    <MotionView
      onLayout={(event) => onWidth(event.nativeEvent.layout.width)}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[
        styles[side],
        { opacity: isAway ? 0 : 1, pointerEvents: isAway ? 'none' : 'auto' },
        { transitionProperty: 'opacity', ...animations.$easeOut200 },
      ]}
    >
      {children}
    </MotionView>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: NAV_BAR_CONTENT_HEIGHT,
    marginTop: 2 * baseNumber,
    marginBottom: 4 * baseNumber,
    marginHorizontal: screenHorizontalPadding,
  },
  left: { paddingRight: GAP },
  right: { paddingLeft: GAP },
  // Keeps the title in the middle between unequal items, and gives way to a long one.
  counterweight: { flexShrink: 1000 },
})
