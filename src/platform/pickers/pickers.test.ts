import { pickers } from ".";

// What `ImagePickerModule.kt` answers: a photo that was taken before the system ended the app is handed out once.
const photo = (uri: string) => ({
  canceled: false,
  assets: [{ uri, type: "image", width: 4, height: 3, fileName: null, fileSize: 12, mimeType: "image/jpeg" }],
});
const mockPhone = { lost: photo("file:///lost.jpg") as object | null, taken: photo("file:///new.jpg") };
jest.mock("expo-image-picker", () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: async () => mockPhone.taken,
  getPendingResultAsync: async () => {
    const { lost } = mockPhone;
    mockPhone.lost = null;
    return lost;
  },
}));

const take = () => pickers.pickPhoto("camera", { title: "", text: "", retry: "", close: "" });
const picked = (uri: string) => ({ kind: "picked", file: { uri, size: 12, name: undefined } });

test("a photo outlives the app that was ended behind the camera", async () => {
  expect(await take()).toEqual(picked("file:///lost.jpg"));
  expect(await take()).toEqual(picked("file:///new.jpg"));
  mockPhone.lost = { code: "ERR_FAILED_TO_READ_IMAGE", message: "gone", exception: null };
  expect(await take()).toEqual(picked("file:///new.jpg"));
  mockPhone.lost = photo("file:///old.jpg");
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 3_600_000);
  expect(await take()).toEqual(picked("file:///new.jpg"));
});
