import { StyleSheet } from 'react-native'
import { BaseText, colors, Icon, PressArea } from '@/design-system'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import { useT } from '../../../typed'

export function MapLocationPicker({ place, onPress }: { place?: LocationSuggestion; onPress(): void }) {
  const t = useT()
  const icon = place?.isSearchSuggestion ? undefined : place?.icon
  return (
    <PressArea
      aria-label={place && t('app:kivoMap.changeLocation', { label: place.label })}
      onPress={onPress}
      style={styles.box}
    >
      <Icon visual={icon ?? 'MapLocation'} variant="action" />
      <BaseText weight="medium" numberOfLines={1} sx={{ flex: 1 }}>
        {place?.label ?? t('app:kivoMap.chooseLocation')}
      </BaseText>
      <Icon visual="ArrowDown" variant="grey500" size="size16" />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.grey200,
  },
})
