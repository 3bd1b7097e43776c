import { Placeholder } from '../Placeholder'

export default function HeelToToeStoryScreen() {
  return <Placeholder name="HeelToToeStoryScreen" />
}
