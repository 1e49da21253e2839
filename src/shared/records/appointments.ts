/** A subject for which the municipality gives appointments; `productId` holds a whole number. */
export type AppointmentProduct = { productId: string; productDesc?: string };

export type AppointmentLocation = { locationID: string; locationDesc?: string };
