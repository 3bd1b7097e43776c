import { StyleSheet } from 'react-native'
import { Box } from '../box/Box'
import type { MotionStyle } from '../motion/motionStyle'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { useT } from '../texts/useT'
import { useThemeConfig } from '../theme/OndrelProvider'
import type { TabListColors } from '../theme/themeConfig'
import { resolveColor } from '../tokens/resolveColor'
import { BaseText } from '../typography/BaseText'

export const variants = {
  primary: {
    // A scroll view cuts off touch areas, so it reaches past tabs that are lower than a finger.
    reach: 0,
    contentPadding: 8,
    margin: 4,
    text: 'size16',
    label: { paddingHorizontal: 8, paddingVertical: 12 },
    indicator: { height: 2, borderRadius: 1 },
    badge: { width: 8, height: 8, top: 8, right: 0 },
  },
  secondary: {
    reach: 4,
    contentPadding: 16,
    margin: 2,
    text: 'size14',
    label: { paddingHorizontal: 12, paddingVertical: 8 },
    indicator: { top: 0, borderRadius: 12 },
    badge: { width: 6, height: 6, top: 4, right: 6 },
  },
} as const
export type TabListVariant = keyof typeof variants

export function indicatorStyle(variant: TabListVariant, colors: TabListColors, disabled?: boolean) {
  const backgroundColor = disabled ? undefined : resolveColor(colors.selectorColor)
  return {
    position: 'absolute',
    bottom: 0,
    backgroundColor,
    ...variants[variant].indicator,
  } satisfies MotionStyle
}

export interface Tab {
  title: string
  withBadge?: boolean
}

interface TabListItemProps extends Pick<
  PressAreaProps,
  'ref' | 'disabled' | 'tabIndex' | 'onPress' | 'onKeyDown' | 'onLayout'
> {
  tab: Tab
  variant: TabListVariant
  selected: boolean
  /** While the list has no gliding one. */
  withIndicator: boolean
}

export function TabListItem({ tab, variant, selected, withIndicator, ...area }: TabListItemProps) {
  const t = useT()
  const colors = useThemeConfig().components.TabList[variant]
  const { margin, text, label, badge } = variants[variant]
  const words = { size: text, numberOfLines: 1, maxFontSizeMultiplier: 1.5, 'aria-hidden': true } as const
  return (
    <PressArea
      {...area}
      role="tab"
      aria-selected={selected}
      aria-label={tab.withBadge ? t('ondrel:TabList.withBadge', { title: tab.title }) : tab.title}
      sx={{ marginHorizontal: margin, borderRadius: 12, outlineOffset: -2 }}
    >
      {withIndicator && (
        <Box style={[indicatorStyle(variant, colors, area.disabled), { left: 0, right: 0 }]} />
      )}
      {/* The heavier form always sets the width, so that choosing a tab moves none. */}
      <BaseText
        {...words}
        weight="medium"
        color={area.disabled ? 'grey300' : colors.selectedTextColor}
        sx={{ ...label, opacity: selected ? 1 : 0 }}
      >
        {tab.title}
      </BaseText>
      <BaseText
        {...words}
        align="center"
        color={area.disabled ? 'grey300' : colors.unselectedTextColor}
        sx={{ paddingVertical: label.paddingVertical, opacity: selected ? 0 : 1 }}
        style={StyleSheet.absoluteFill}
      >
        {tab.title}
      </BaseText>
      {tab.withBadge && (
        <Box sx={{ ...badge, position: 'absolute', borderRadius: 4, backgroundColor: 'negative500' }} />
      )}
    </PressArea>
  )
}
