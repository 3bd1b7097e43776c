import { Placeholder } from '../Placeholder'

export default function StoryScreen() {
  return <Placeholder name="StoryScreen" />
}
