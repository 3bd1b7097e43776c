import { BaseText, colors, Icon, Loader, PressArea } from '@/design-system'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'

interface Props {
  place: Omit<LocationSuggestion, 'coordinates'>
  isBusy?: boolean
  onPress(): void
}

export function LocationSearchItem({
  place: { icon, label, subLabel, isSearchSuggestion },
  isBusy,
  onPress,
}: Props) {
  return (
    <PressArea
      onPress={onPress}
      disabled={isBusy}
      aria-busy={isBusy}
      style={({ pressed }) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: 16,
        minHeight: 52,
        paddingVertical: 12,
        paddingHorizontal: 16,
        borderBottomWidth: 1,
        borderColor: colors.grey100,
        opacity: pressed ? 0.6 : 1,
      })}
    >
      {icon && <Icon visual={icon} size="size24" variant="grey700" />}
      <BaseText sx={{ flex: 1 }}>
        <BaseText weight={isSearchSuggestion ? 'regular' : 'bold'}>{label}</BaseText>
        {subLabel ? <BaseText color="grey700">{`\u00a0\u00a0${subLabel}`}</BaseText> : null}
      </BaseText>
      {isBusy && <Loader size="sm" color="action" />}
    </PressArea>
  )
}
