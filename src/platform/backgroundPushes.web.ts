/** A page that is closed gets nothing: what came meanwhile is collected when it opens. */
export const onBackgroundPush = () => {}
