import { Placeholder } from '../Placeholder'

export default function Reward2Screen() {
  return <Placeholder name="Reward2Screen" />
}
