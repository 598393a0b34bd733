type LocalFiles = typeof import("./localFiles");

const blobAt = async (address: string) => (await fetch(address)).blob();

export const mediaTypeOf: LocalFiles["mediaTypeOf"] = async (address) => (await blobAt(address)).type;

export const appendFile: LocalFiles["appendFile"] = async (form, field, { address, name, type }) => {
  form.append(field, new File([await blobAt(address)], name, { type }));
};

export const deletePicture: LocalFiles["deletePicture"] = (address) => URL.revokeObjectURL(address);

// A page's pictures end with the page.
export const findPickerFileSince: LocalFiles["findPickerFileSince"] = () => undefined;
export const deleteAllPictures: LocalFiles["deleteAllPictures"] = () => {};

export const watchPickerFiles: LocalFiles["watchPickerFiles"] = () => () => {};
