// A page's pictures go with it. Its cookies aren't the app's, and dialogs play what a phone shows above it.
export async function clearKits() {}
