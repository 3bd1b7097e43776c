import { Placeholder } from '../Placeholder'

export default function IntroductionScreen() {
  return <Placeholder name="IntroductionScreen" />
}
