import { Box, HeadingNext, Icon, VStack, type IconName } from '@/design-system'

export const SectionTitle = ({ title, visual }: { title: string; visual: IconName }) => (
  <VStack gap="$px12">
    <Box
      sx={{
        width: 48,
        height: 48,
        borderRadius: '$px16',
        backgroundColor: 'grey50',
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Icon visual={visual} size="size32" variant="green-to-blue" />
    </Box>
    <HeadingNext level="h2" size="sm">
      {title}
    </HeadingNext>
  </VStack>
)
