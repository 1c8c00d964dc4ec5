/** Says when the user took a picture of the screen. */
export type Screenshots = { subscribe(onScreenshot: () => void): () => void };

export declare const screenshots: Screenshots;
