import type { ShopItemWithDescription, ShopItemWithIcon } from '@/api-sdk/storefront/records'
import { Box, Divider, HStack, Icon, Text, VStack } from '@/design-system'
import { RichTextRenderer } from '../rich-text/RichTextRenderer'
import { shopIconOf } from '../shopIconOf'

export const ItemsWithIcon = ({ items }: { items: readonly ShopItemWithIcon[] }) => (
  <VStack role="list" gap="$px12">
    {items.map(({ name, icon }, index) => (
      <HStack key={index} role="listitem" gap="$px12">
        <Icon visual={shopIconOf(icon)} />
        <Text sx={{ flex: 1 }}>{name}</Text>
      </HStack>
    ))}
  </VStack>
)

/** What something is, and how much or which on the right. */
export const ItemsWithDescription = ({ items }: { items: readonly ShopItemWithDescription[] }) => (
  <VStack role="list">
    {items.map(({ name, description }, index) => (
      <Box key={index} role="listitem">
        <HStack gap="$px16" sx={{ justifyContent: 'space-between', paddingVertical: '$px12' }}>
          <Text sx={{ flexShrink: 1 }}>{name}</Text>
          <Box sx={{ flexShrink: 1, minWidth: '35%' }}>
            <RichTextRenderer text={description} align="right" />
          </Box>
        </HStack>
        <Divider />
      </Box>
    ))}
  </VStack>
)
