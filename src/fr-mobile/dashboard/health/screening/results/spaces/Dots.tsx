import { Box, HStack, PressArea } from '@/design-system'

interface Props {
  /** What each dot stands for. */
  names: readonly string[]
  index: number
  onPress(index: number): void
}

/** Where the member is in a row of cards. A mouse can't swipe, so it presses them. */
export const Dots = ({ names, index: current, onPress }: Props) => (
  <HStack sx={{ justifyContent: 'center' }}>
    {names.map((name, index) => (
      <PressArea
        key={name}
        aria-label={name}
        aria-current={index === current}
        onPress={() => onPress(index)}
        sx={{ paddingVertical: '$px12', paddingHorizontal: '$px8' }}
      >
        <Box
          sx={{
            width: index === current ? 20 : 8,
            height: 8,
            borderRadius: 4,
            backgroundColor: index === current ? 'grey500' : 'grey300',
          }}
        />
      </PressArea>
    ))}
  </HStack>
)
