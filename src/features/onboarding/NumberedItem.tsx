import { Box, Icon, ListItem, Text, type ListItemProps } from '@/design-system'

interface Props extends Pick<ListItemProps, 'title' | 'subtitle'> {
  number: number
  /** A check mark takes the number's place. */
  isDone?: boolean
  /** A stage that comes later. */
  isMuted?: boolean
}

export function NumberedItem({ number, isDone, isMuted, title, subtitle }: Props) {
  const tile = (
    <Box
      sx={{
        minWidth: 40,
        minHeight: 40,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: '$px12',
        backgroundColor: isDone ? 'action' : isMuted ? 'grey50' : 'action50',
      }}
    >
      {isDone ? (
        <Icon visual="CheckAlt" size="size32" color="white" />
      ) : (
        <Text weight="medium" color={isMuted ? 'grey700' : 'action700'}>
          {number}
        </Text>
      )}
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
