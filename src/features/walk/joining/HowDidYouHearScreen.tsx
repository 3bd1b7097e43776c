import { Placeholder } from '../Placeholder'

export default function HowDidYouHearScreen() {
  return <Placeholder name="HowDidYouHearScreen" />
}
