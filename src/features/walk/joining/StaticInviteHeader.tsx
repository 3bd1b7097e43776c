import { Box, Emoji, Plimsy } from '@/design-system'

const HEIGHT = 300

/** Some who walk together, and an invitation for the next. */
export const StaticInviteHeader = () => (
  <Box aria-hidden sx={{ width: 300, height: HEIGHT, alignSelf: 'center' }}>
    <Plimsy color="indigo" size={128} sx={{ position: 'absolute', left: 0, bottom: 40 }} />
    <Plimsy
      color="pink"
      expression="winking"
      size={128}
      sx={{ position: 'absolute', right: 0, bottom: 40 }}
    />
    <Plimsy expression="love" size={168} sx={{ position: 'absolute', left: 66, bottom: 16 }} />
    <Emoji visual="💌" size={80} sx={{ position: 'absolute', left: 110, top: 16 }} />
  </Box>
)
