import { Icon, PressArea, Text } from '@/design-system'

/** Looks like a search field and opens the real one. It is a button: a field that left on focus would trap the Tab key. */
export function DummySearchInput({ placeholder, onPress }: { placeholder: string; onPress?(): void }) {
  return (
    <PressArea
      aria-label={placeholder}
      onPress={onPress}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px16',
        minHeight: 48,
        paddingHorizontal: '$px16',
        borderRadius: 16,
        borderWidth: 1,
        borderColor: 'grey200',
        backgroundColor: 'white',
      }}
    >
      <Icon visual="MagnifyingGlass" size={24} color="$grey500" />
      <Text color="grey700" numberOfLines={1} sx={{ flex: 1 }}>
        {placeholder}
      </Text>
    </PressArea>
  )
}
