import { Box, Text } from '@/design-system'
import { useT } from '../typed'

/** For a card that this app lacks, or whose content is gone: whoever was told of a message must find something. */
export function UnknownSuggestion() {
  const t = useT()
  return (
    <Box
      sx={{
        marginRight: '$px40',
        padding: '$px12',
        borderWidth: 1,
        borderColor: 'grey300',
        borderRadius: '$px16',
      }}
    >
      <Text size="size14" color="grey700">
        {t('medicalChat:conversation.unknownSuggestion')}
      </Text>
    </Box>
  )
}
