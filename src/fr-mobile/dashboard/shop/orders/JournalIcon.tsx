import { Icon } from '@/design-system'

/** Above the title of the orders. Its drawing, not its empty frame, stands on the edge of the page. */
export const JournalIcon = () => (
  <Icon
    visual="Journal"
    size="size40"
    variant="green-to-blue"
    sx={{ marginLeft: -5, marginBottom: '$px8' }}
  />
)
