export default function NPSSurveyModalScreen() {
  return null
}
