export default function HealthProgramPostSurveyFlowScreen() {
  return null
}
