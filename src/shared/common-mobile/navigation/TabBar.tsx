import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { BaseText, Box, HStack, Icon, useKeepToastsAbove, type IconName } from '@/design-system'

export interface TabLook {
  label: string
  icon: IconName
  /** Shows a dot; the text is what a screen reader says of it. */
  badge?: string
}

export function TabBar({
  state,
  navigation,
  insets,
  tabs,
}: BottomTabBarProps & { tabs: Record<string, TabLook> }) {
  const keepToastsAbove = useKeepToastsAbove()

  function press({ key, name }: { key: string; name: string }, isSelected: boolean) {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
    if (!isSelected && !event.defaultPrevented) navigation.navigate(name)
  }

  return (
    <HStack
      role="tablist"
      onLayout={keepToastsAbove}
      sx={{ backgroundColor: 'white', paddingHorizontal: '$px8', paddingTop: '$px8' }}
      style={{ paddingBottom: Math.max(insets.bottom, 8), boxShadow: '0 -2px 6px #4647540f' }}
    >
      {state.routes.map((route, index) => {
        const look = tabs[route.name]
        const isSelected = index === state.index
        return (
          look && (
            <Tab key={route.key} {...look} isSelected={isSelected} onPress={() => press(route, isSelected)} />
          )
        )
      })}
    </HStack>
  )
}

function Tab({
  label,
  icon,
  badge,
  isSelected,
  onPress,
}: TabLook & { isSelected: boolean; onPress(): void }) {
  const color = isSelected ? 'action500' : 'grey700'
  return (
    <Box
      role="tab"
      aria-selected={isSelected}
      aria-label={badge ? `${label}, ${badge}` : label}
      onPress={onPress}
      // By its word, since large letters need more than an equal share of a narrow screen.
      sx={{ flexGrow: 1, flexShrink: 1, minHeight: 48, alignItems: 'center', gap: 2 }}
    >
      <Box>
        <Icon visual={icon} size="size28" color={color} weight={isSelected ? 'duotone' : 'line'} />
        {badge ? <Box sx={dot} /> : null}
      </Box>
      <BaseText size="size12" weight="medium" color={color} maxFontSizeMultiplier={1.4}>
        {label}
      </BaseText>
    </Box>
  )
}

const dot = {
  position: 'absolute',
  right: -4,
  width: 10,
  height: 10,
  borderRadius: 5,
  backgroundColor: 'negative500',
} as const
