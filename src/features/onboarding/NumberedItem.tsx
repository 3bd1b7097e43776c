import { Box, ListItem, Text, type ListItemProps } from '@/design-system'

interface Props extends Pick<ListItemProps, 'title' | 'subtitle'> {
  number: number
  /** A stage that comes later. */
  isMuted?: boolean
}

export function NumberedItem({ number, isMuted, title, subtitle }: Props) {
  const tile = (
    <Box
      sx={{
        minWidth: 40,
        minHeight: 40,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: '$px12',
        backgroundColor: isMuted ? 'grey50' : 'action50',
      }}
    >
      <Text weight="medium" color={isMuted ? 'grey700' : 'action700'}>
        {number}
      </Text>
    </Box>
  )
  return (
    <ListItem
      decorProps={{ type: 'custom', component: tile }}
      title={isMuted ? <Text color="grey700">{title}</Text> : title}
      subtitle={subtitle}
    />
  )
}
