import { Box, Emoji, HStack, Text, VStack, type Color } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'

interface Props {
  icon: string
  name: string
  /** Each on a line of its own. They say what the colour says. */
  items: readonly string[]
  color: Color
}

/** A row of a list: how one thing stands, and what there is to tell of it. */
export function LineItem({ icon, name, items, color }: Props) {
  const isStacked = useHasLargeLetters()
  return (
    <HStack role="listitem" gap="$px12" sx={{ alignItems: 'center', paddingVertical: '$px12' }}>
      <Emoji visual={icon} size="size32" />
      <Box
        sx={{
          flex: 1,
          flexDirection: isStacked ? 'column' : 'row',
          alignItems: isStacked ? 'flex-start' : 'center',
          columnGap: '$px12',
        }}
      >
        <Text weight="medium" sx={{ flexShrink: 1 }}>
          {name}
        </Text>
        <VStack sx={{ flexGrow: 1, flexShrink: 1 }}>
          {items.map((item) => (
            <Text key={item} size="size14" color="grey800" textAlign={isStacked ? 'left' : 'right'}>
              {item}
            </Text>
          ))}
        </VStack>
      </Box>
      <Box sx={{ width: 8, height: 8, borderRadius: 4, backgroundColor: color }} />
    </HStack>
  )
}
