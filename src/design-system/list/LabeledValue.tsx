import { Box } from '../box/Box'
import { HStack } from '../box/stacks'
import { Divider } from '../box/Divider'
import { Text } from '../typography/Text'

interface Props {
  label: string
  value?: string | number | null
  /** Frames the value, as the one that fits the member. */
  highlightValue?: boolean
}

/** One line of a product's details. A detail that nobody filled in has no line. */
export function LabeledValue({ label, value, highlightValue = false }: Props) {
  if (!value) return null
  return (
    <Box>
      <HStack gap="$px8" sx={{ alignItems: 'center', paddingVertical: '$px12' }}>
        <Text color="grey700" sx={{ flex: 1 }}>
          {label}
        </Text>
        <Box sx={{ flex: 2, alignItems: 'flex-end' }}>
          <Box
            sx={
              highlightValue
                ? {
                    borderWidth: 1,
                    borderColor: 'positive',
                    borderRadius: '$px12',
                    paddingHorizontal: '$px8',
                    paddingVertical: '$px4',
                  }
                : undefined
            }
          >
            <Text sx={{ textAlign: 'right' }}>{value}</Text>
          </Box>
        </Box>
      </HStack>
      <Divider />
    </Box>
  )
}
