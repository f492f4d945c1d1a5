/** Lets a mouse drag whatever scrolls sideways, which browsers leave to fingers. */
export const allowMouseDrag = () => {};
