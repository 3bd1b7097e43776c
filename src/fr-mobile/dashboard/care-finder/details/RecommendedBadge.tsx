import { Box, Icon } from '@/design-system'

/** The star of a professional whom members recommend. Without a `label`, the words beside it say so. */
export function RecommendedBadge({ label }: { label?: string }) {
  return (
    <Box
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      sx={{
        width: 20,
        height: 20,
        borderRadius: 8,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'action500',
      }}
    >
      <Icon visual="Star" size="size16" color="white" />
    </Box>
  )
}
