import { files } from "../files";
import { unzip } from ".";

// `RNZipArchiveModule.java` creates the folder, and resolves even if the archive has no files.
jest.mock("react-native-zip-archive", () => ({ unzip: async (_archive: string, folder: string) => folder }));

test("unpacking an archive without files fails", async () => {
  const size = jest.spyOn(files, "getSize").mockResolvedValueOnce(0).mockResolvedValueOnce(7);
  await expect(unzip("/phone/a.zip.part", "/phone/a")).rejects.toThrow("no files");
  await unzip("/phone/a.zip.part", "/phone/a");
  expect(size).toHaveBeenCalledWith("/phone/a");
});
