import type { ShopTag } from '@/api-sdk/storefront/records'
import { HStack, Tag } from '@/design-system'
import { shopIconOf } from './shopIconOf'

/** What speaks for a product or a collection, in a few words each. */
export const ShopTagListView = ({ tags }: { tags: readonly ShopTag[] }) =>
  tags.length > 0 && (
    <HStack role="list" gap="$px8" sx={{ flexWrap: 'wrap' }}>
      {tags.map(({ text, icon }) => (
        <Tag key={text} role="listitem" color="grey" icon={shopIconOf(icon)}>
          {text}
        </Tag>
      ))}
    </HStack>
  )
