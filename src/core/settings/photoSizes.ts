// The forms in which the server keeps each profile photo; sizes are in pixels.
export const RESIZE_IMAGE_NAME_SMALL = "small";
export const RESIZE_IMAGE_NAME_MEDIUM = "medium";
export const RESIZE_IMAGE_NAME_SMALL_BLUR = "small-blur";
export const RESIZE_IMAGE_NAME_MEDIUM_BLUR = "medium-blur";
export const RESIZE_IMAGE_SIZE_SMALL = 120;
export const RESIZE_IMAGE_SIZE_MEDIUM = 600;
export const BLUR_INTENSITY_SMALL = 4;
export const BLUR_INTENSITY_MEDIUM = 16;
