import { Box, Text, VStack } from '@/design-system'

const bar = { height: 10, borderRadius: 5, backgroundColor: 'positive300' } as const

/** A sketch of the card: the chip, the two lines of the name, and the number below them. */
export function HealthCard() {
  return (
    <VStack
      aria-hidden
      gap="$px12"
      sx={{
        width: 280,
        alignSelf: 'center',
        padding: '$px16',
        borderRadius: 16,
        backgroundColor: 'positive100',
      }}
    >
      <Text size="size18" weight="bold" color="positive700">
        Vitale
      </Text>
      <Box sx={{ width: 40, height: 30, borderRadius: 6, backgroundColor: 'warning300' }} />
      <Box sx={{ ...bar, width: 90 }} />
      <Box sx={{ ...bar, width: 130 }} />
      <Box
        sx={{
          padding: '$px8',
          borderRadius: 8,
          borderWidth: 2,
          borderColor: 'action500',
          backgroundColor: 'white',
        }}
      >
        <Text weight="medium">2 69 05 49 588 157 80</Text>
      </Box>
    </VStack>
  )
}
