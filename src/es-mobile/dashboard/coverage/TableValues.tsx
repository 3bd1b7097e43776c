import { HStack, Text, VStack } from '@/design-system'

export function TableValues({ columns }: { columns: { title: string; value: string }[] }) {
  return (
    <HStack gap="$px8">
      {columns.map(({ title, value }, index) => (
        <VStack key={`${title}-${index}`} gap="$px4" sx={{ flex: 1, justifyContent: 'space-between' }}>
          <Text size="size12" color="grey700" sx={{ textTransform: 'uppercase' }}>
            {title}
          </Text>
          <Text weight="medium">{value}</Text>
        </VStack>
      ))}
    </HStack>
  )
}
