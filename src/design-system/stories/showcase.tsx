import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { StorySlideshow } from './StorySlideshow'

const slides = ['Find a quiet place', 'Hold your phone at arm’s length', 'Cover one eye'].map((words) => ({
  content: (
    <Box sx={{ flex: 1, justifyContent: 'center', padding: '$px24', backgroundColor: 'action700' }}>
      <BaseText size="size24" weight="medium" color="white" align="center">
        {words}
      </BaseText>
    </Box>
  ),
}))

const frame = { flex: 0, flexBasis: 'auto', height: 360, borderRadius: 16, overflow: 'hidden' } as const

export default function StoriesShowcase() {
  return (
    <>
      <Example title="StorySlideshow: hold to pause, tap to move">
        <StorySlideshow items={slides} pauseOnLastItem style={frame} />
      </Example>
      <Example title="Without autoplay, looping">
        <StorySlideshow items={slides} disableAutoplay looping style={frame} />
      </Example>
    </>
  )
}
